import type { ComponentType } from 'react';

/**
 * The site's search dialog, loaded at first use. Headers offer it, with its shortcut, as soon as
 * it stands here.
 */
export const SiteSearch: ComponentType<{ isOpen: boolean; onClose: () => void }> | undefined =
  undefined;
