import { notBuilt } from '../../core/not-built';

/** Applies for the player where applications are taken; the entry says whether it worked. */
export const fesSubmit = notBuilt('fesSubmit') as (id: string) => void;
