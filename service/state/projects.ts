export interface SampleProjects {
  /** Projects that the user contributes to, by their ids. */
  contributions?: number[];
}

export interface StoredContribution {
  id: number;
  project: number;
}

export const seedContributions = ({ contributions = [] }: SampleProjects): StoredContribution[] =>
  contributions.map((project) => ({ id: 9000 + project, project }));
