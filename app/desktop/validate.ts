import { z } from 'zod';
import { isEntityId } from '#rules/textForms.ts';

/** Returns the parsed value, or throws an error with the given message. */
export function parse<Output>(schema: z.ZodType<Output>, value: unknown, message: string): Output {
  const result = schema.safeParse(value);
  if (!result.success) throw new Error(message);
  return result.data;
}

export const entityId = z.string().refine((id) => isEntityId(id));

export const assertEntity = (value: unknown) =>
  parse(entityId, value, 'Invalid account or occasion identifier');

export const messageOf = (error: unknown) =>
  error instanceof Error ? error.message : String(error);
