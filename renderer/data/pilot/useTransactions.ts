import type { Transaction, TransactionQuery } from '#shared/finance/transaction.ts';
import { transactionsApi } from '../clients.ts';
import { type AsyncState, useAsync, useRefetchOnChange } from '../useAsync.ts';
import { usePush } from '../usePush.ts';

/** The ledger rows of a query, kept current. An equal query made anew causes no reload. */
export function useTransactions(query: TransactionQuery): AsyncState<Transaction[]> {
  const ledger = useAsync(() => transactionsApi.list(query));
  useRefetchOnChange(JSON.stringify(query), ledger.refetch);
  usePush(transactionsApi.onRecorded, ledger.refetch);
  return ledger;
}
