import type { Id } from '../request/types';

export interface Branch {
  id: Id;
  name?: string;
}

export interface Organization {
  id: Id;
  name?: string;
  branches?: Branch[];
}

export interface Lead {
  id: Id;
  name?: string;
  phone?: string;
}

export interface AdvocateOrder {
  id: Id;
}

export interface ChartPoint {
  value?: number;
  label?: string;
}

export interface EarningData {
  total?: number;
}

export interface AdvocateService {
  id?: Id;
}

export interface LeadCount {
  count?: number;
}

export interface BranchChart {
  labels?: string[];
}

export interface BranchDashboard {
  revenue?: number;
}

export interface ServiceProgress {
  results?: unknown[];
}
