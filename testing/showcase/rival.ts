import type { Career } from '../../src/core/record/career';

/** Another artist on the newest artist chart. */
export const someRival = ({ chartHistory }: Career): string | undefined =>
  chartHistory.artists.at(-1)?.find(({ isPlayer }) => !isPlayer)?.name;
