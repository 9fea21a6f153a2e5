import { z } from 'zod';

export const MAX_DESCRIPTION = 500;
const NO_TYPE = 'Select a hazard type';
const text = z.string().optional();
const description = z.string().max(MAX_DESCRIPTION).optional();

export const hazardReportFormSchema = z.object({ hazardType: z.string().min(1, NO_TYPE), description });

export const hazardDataSchema = z.object({
  type: z.array(z.string()).min(1, NO_TYPE),
  description,
  danger_level: text,
  difficulty: text,
  waterBodyId: text,
  waterBodyName: text,
  waterBodyUuid: text,
  reportedAt: z.string(),
  lastConfirmedAt: text,
  confirmCount: z.number().optional(),
  cleared: z.boolean().optional(),
  clearedAt: text,
  clearedByName: text,
});
