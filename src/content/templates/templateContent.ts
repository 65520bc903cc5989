/*
 * Turns the record files into loaders that import on demand.
 */
import { lazyRecords } from '../../utils/site/lazyRecords.ts';
import type { TemplateRecord } from './template.ts';

export const loadTemplate = lazyRecords(
  import.meta.glob<{ default: TemplateRecord }>('./records/*/*.ts'),
);
