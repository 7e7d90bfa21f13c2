import { routes } from '../http';

/** Reports as files: who asks for one, and proves to be the person. */
export const pdfRequests = routes();
