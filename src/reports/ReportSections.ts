// biome-ignore-all assist/source/organizeImports: in the order of their names
/**
 * The sections of which reports are made, for whoever looks for one. Screens import a section from its own module:
 * this list would bring all of them along. One line each, in alphabetical order.
 */
export { default as AboutCancerView } from './risk/aboutCancer/AboutCancerView';
export { default as AssociatedVariants } from './risk/variants/AssociatedVariants';
export { default as AssociatedVariantsResult } from './risk/stroke/AssociatedVariantsResult';
export { default as BabyNutritionGuideline } from './profile/baby/BabyNutritionGuideline';
export { default as BehaviorIntelligenceSummary } from './profile/intelligence/BehaviorIntelligenceSummary';
export { default as CancerInfoComponent } from './risk/breastCancer/CancerInfoComponent';
export { default as CancerInfoHeader } from './risk/cancer/CancerInfoHeader';
export { default as ClinicalSummaryView } from './risk/stroke/ClinicalSummaryView';
export { default as DefinitionPhenotypeContent } from './profile/definition/DefinitionPhenotypeContent';
export { default as EnvironmentalRisk } from './risk/cancer/EnvironmentalRisk';
export { default as FactorsOfCancer } from './risk/breastCancer/FactorsOfCancer';
export { default as FamousExamplesComponent } from './profile/intelligence/FamousExamplesComponent';
export { default as GeneAnalyzed } from './risk/breastCancer/GeneAnalyzed';
export { default as GenericRiskCoreComponent } from './risk/stroke/GenericRiskCoreComponent';
export { default as GenesHighlightComponent } from './profile/baby/GenesHighlightComponent';
export { default as GeneticRiskComponent } from './risk/cancer/GeneticRiskComponent';
export { default as IncreasedRiskOfCancer } from './risk/lifetimeRisk/IncreasedRiskOfCancer';
export { default as KeysToConsiderComponent } from './profile/potentials/KeysToConsiderComponent';
export { default as ModalReference } from './risk/breastCancer/ModalReference';
export { default as ModalRequestPdf } from './framework/pdfRequest/ModalRequestPdf';
export { default as ModalRequestPdfSuccess } from './framework/pdfRequest/ModalRequestPdfSuccess';
export { default as MoreInformationReport } from './risk/aboutCancer/MoreInformationReport';
export { default as MoreInformationView } from './risk/stroke/MoreInformationView';
export { default as NestlingHeaderOverview } from './profile/baby/NestlingHeaderOverview';
export { default as NestlingSection } from './profile/baby/NestlingSection';
export { default as PotentialsComponent } from './profile/potentials/PotentialsComponent';
export { default as ProfileHeaderInfo } from './profile/intelligence/ProfileHeaderInfo';
export { default as ReportActionComponent } from './framework/reportActions/ReportActionComponent';
export { default as RiskCoreRecommendation } from './risk/stroke/RiskCoreRecommendation';
export { default as RiskOfCancerComponent } from './risk/lifetimeRisk/RiskOfCancerComponent';
export { default as StyleSchoolingSeekOutComponent } from './profile/intelligence/StyleSchoolingSeekOutComponent';
export { default as TVasoOverview } from './risk/stroke/TVasoOverview';
export { default as TVasoSuggestionView } from './risk/stroke/TVasoSuggestionView';
export { default as TestItemsOverview } from './profile/baby/TestItemsOverview';
export { default as TipsRecommendationView } from './profile/baby/TipsRecommendationView';
export { default as TopThingsComponent } from './profile/intelligence/TopThingsComponent';
export { default as TypeInfantSeekingView } from './profile/baby/TypeInfantSeekingView';
export { default as VariantsAssociated } from './risk/variants/VariantsAssociated';
export { default as ViewingSampleReport } from './framework/reportPage/ViewingSampleReport';
export { default as WhatCanIDoView } from './risk/breastCancer/WhatCanIDoView';
