import { keepInCareer } from '../../core/keep-in-career';

/** Money that is locked for a number of weeks. */
export interface FixedDeposit {
  id: string;
  /** With all interest so far. */
  amount: number;
  principal: number;
  /** A week's interest as a share of 1. */
  rate: number;
  /** In weeks. */
  term: number;
  termName: string;
  openedWeek: number;
  maturesWeek: number;
  accrued: number;
}

export interface BankLogEntry {
  icon: string;
  color: string;
  title: string;
  sub: string;
  amount: number;
  week: number;
}

/** The player's bank. Its money is not part of the cash. */
export interface PlayerBank {
  current: number;
  savings: number;
  safebox: number;
  deposits: FixedDeposit[];
  /** Newest first. */
  log: BankLogEntry[];
  /** Moves a percentage of the cash into the savings every week. */
  sweep: { on: boolean; pct: number };
  /** The last week whose interest was paid. */
  lastWeek: number;
  nextFeeWeek: number;
  interestPaid: number;
  feesPaid: number;
  /** 0 until the bank is first asked. */
  opened: number;
}

interface BankFields {
  bank: PlayerBank;
}

declare module '../../core/record/career' {
  interface Career extends BankFields {}
}

keepInCareer<BankFields>(
  {
    'bank.deposits': {
      least: {
        id: '',
        amount: 0,
        principal: 0,
        rate: 0,
        term: 4,
        termName: '4 weeks',
        openedWeek: 0,
        maturesWeek: 0,
        accrued: 0,
      },
    },
    'bank.log': {
      least: { icon: 'fa-right-left', color: '#7c3aed', title: '', sub: '', amount: 0, week: 1 },
      signed: ['amount'],
      most: 40,
    },
  },
  () => ({
    bank: {
      current: 0,
      savings: 0,
      safebox: 0,
      deposits: [],
      log: [],
      sweep: { on: false, pct: 10 },
      lastWeek: 0,
      nextFeeWeek: 0,
      interestPaid: 0,
      feesPaid: 0,
      opened: 0,
    },
  }),
);
