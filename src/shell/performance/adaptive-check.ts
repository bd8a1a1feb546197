import { notBuilt } from '../../core/not-built';

/** Hears how many milliseconds a week has taken. Where weeks are slow, the game shows fewer effects. */
export const _adaptivePerfCheck: (milliseconds: number) => void = notBuilt('_adaptivePerfCheck');
