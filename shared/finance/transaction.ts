export const TRANSACTION_CATEGORY_LABELS = {
  starting_funds: 'Starting funds',
  flight_payout: 'Flight payout',
  aircraft_buy: 'Aircraft purchase',
  aircraft_sell: 'Aircraft sale',
  license_buy: 'Type rating',
  ferry: 'Ferry transport',
  cancel_penalty: 'Flight cancellation',
  resign_penalty: 'Airline resign',
  board_refresh: 'Extra refresh',
  bonus: 'Bonus',
  manual: 'Manual adjustment',
} as const;

export type TransactionCategory = keyof typeof TRANSACTION_CATEGORY_LABELS;

/** A fine has no category of its own: it is a `manual` entry whose description begins with this. */
export const FINE_PREFIX = 'FOQA fine: ';

/** One row of the money ledger. */
export interface Transaction {
  id: number;
  occurredAt: number;
  category: TransactionCategory;
  /** Positive is income, negative is expense. */
  amount: number;
  description: string;
  balanceAfter: number;
}

export interface MoneyChange {
  amount: number;
  category: TransactionCategory;
  description: string;
  occurredAt?: number;
}

export type MoneyRecordedEvent = Omit<Transaction, 'id' | 'occurredAt'>;

export interface TransactionQuery {
  limit?: number | null;
  category?: TransactionCategory | null;
}

export interface CategoryTotals {
  category: TransactionCategory;
  income: number;
  /** A positive number. */
  expense: number;
  count: number;
}

export interface TransactionSummary {
  totalIncome: number;
  totalExpense: number;
  net: number;
  byCategory: CategoryTotals[];
}
