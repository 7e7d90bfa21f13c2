import * as actions from './actions';
import * as analytics from './analytics';
import * as booking from './booking';
import * as commerce from './commerce';
import * as environment from './environment';
import * as leads from './leads';
import * as permissions from './permissions';
import * as persons from './persons';
import * as reports from './reports';
import * as wallet from './wallet';

/** All tables under one name. Code that needs one or two of them imports these from their own file. */
export const Constant = {
  ...actions,
  ...analytics,
  ...booking,
  ...commerce,
  ...environment,
  ...leads,
  ...permissions,
  ...persons,
  ...reports,
  ...wallet,
} as const;
