export interface AdvocateParams {
  AdvocateRegisterScreen: { organization_slug: string };
}
