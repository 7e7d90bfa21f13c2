import type { Id } from '../../../foundation/id';
import type { GeneTest, TestedPerson, TestPackage } from '../../profiles/records';

/** A tested person, a report on its way, or what a push message tells of a sample. */
export interface SampleParam {
  name?: string;
  /** Push messages carry texts alone. */
  gender?: number | string;
  gene_test?: GeneTest | string;
  /** Of a report. */
  customer?: TestedPerson;
}

/** A test that a new person can have, with what the user has chosen. */
export interface PackageEntry extends TestPackage {
  isRequired: boolean;
  isSelected: boolean;
}

export interface ProfilesParams {
  TrackingProfileScreen: { geneTest: SampleParam | undefined };
  AddProfileScreen: undefined;
  /** `code` is that of the kit. */
  AddOwnerScreen: { code: string };
  CreateProfileScreen: { code: string; title?: string; idRelationShip: Id; ontherRelationship?: string };
  PackageScreen: {
    tessaronCode: string;
    title?: string;
    idRelationShip: Id;
    ontherRelationship?: string;
    /** What was entered before. */
    values: { fullname: string; gender: number; email: string };
    /** Day, month and year as they were typed. */
    dob: string;
    codePhone: string;
    phone: string;
    /** The first page of tests, and the address of the next one. */
    data: PackageEntry[];
    links?: string;
  };
  SubmitTessaronanInforScreen: { payment_request_id: Id | undefined };
}
