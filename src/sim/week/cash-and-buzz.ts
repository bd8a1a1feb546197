import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const settleCashAndBuzz: (week: Week) => void = notBuilt('settleCashAndBuzz');
