/*
 * Maps each document and language to a function that imports its text, so a text is loaded when
 * its function is called and not with the menu. The paths are written out in full because the
 * bundler has to find them in the source.
 */
import type { LoadPolicy } from '../../core/content/policies';

export const policyDetail = {
  policyGeneral: {
    contentVN: () => import('./texts/vi/policyGeneral'),
    contentEN: () => import('./texts/en/policyGeneral'),
    contentCN: () => import('./texts/zh/policyGeneral'),
  },
  serviceDelivery: {
    // Without a Chinese text, this one fits inTwo but not inThree.
    contentVN: () => import('./texts/vi/serviceDelivery'),
    contentEN: () => import('./texts/en/serviceDelivery'),
  },
  paymentMethod: {
    contentVN: () => import('./texts/vi/paymentMethod'),
    contentEN: () => import('./texts/en/paymentMethod'),
    contentCN: () => import('./texts/zh/paymentMethod'),
  },
  policyComplaint: {
    contentVN: () => import('./texts/vi/policyComplaint'),
    contentEN: () => import('./texts/en/policyComplaint'),
    contentCN: () => import('./texts/zh/policyComplaint'),
  },
  serviceExchange: {
    contentVN: () => import('./texts/vi/serviceExchange'),
    contentEN: () => import('./texts/en/serviceExchange'),
    contentCN: () => import('./texts/zh/serviceExchange'),
  },
} satisfies Record<string, Record<string, LoadPolicy>>;
