/*
 * Declares the trade in aircraft and the pilot's ledger. Purchases, sales and the rest are
 * requests with their own result types, and a push reports recorded money.
 */
import { push, request } from '#api/declare.ts';
import type {
  MoneyRecordedEvent,
  Transaction,
  TransactionQuery,
  TransactionSummary,
} from '#shared/finance/transaction.ts';
import type {
  AircraftFerryResult,
  AircraftPurchaseResult,
  AircraftRenameResult,
  AircraftSale,
  AircraftShop,
  BuyNewAircraftInput,
  BuyUsedAircraftInput,
  FerryAircraftInput,
  RenameAircraftInput,
} from '#shared/market/aircraftShop.ts';

/**
 * sell and rename identify an aircraft by its ownedId, a number, not by type code. refreshUsed
 * answers with the whole shop, just as list does, so its result can replace the listed one.
 */
export const aircraftShop = {
  list: request('aircraft-shop:list').as<() => AircraftShop>(),
  refreshUsed: request('aircraft-shop:refresh-used').as<() => AircraftShop>(),
  buyNew: request('aircraft-shop:buy-new').as<(input: BuyNewAircraftInput) => AircraftPurchaseResult>(),
  buyUsed: request('aircraft-shop:buy-used').as<(input: BuyUsedAircraftInput) => AircraftPurchaseResult>(),
  sell: request('aircraft-shop:sell').as<(ownedId: number) => AircraftSale>(),
  rename: request('aircraft-shop:rename').as<(ownedId: number, input: RenameAircraftInput) => AircraftRenameResult>(),
  ferry: request('aircraft-shop:ferry').as<(input: FerryAircraftInput) => AircraftFerryResult>(),
};

/**
 * onRecorded delivers a MoneyRecordedEvent, which is a different type from the Transaction rows of
 * list.
 */
export const transactions = {
  list: request('transactions:list').as<(query?: TransactionQuery) => Transaction[]>(),
  summary: request('transactions:summary').as<() => TransactionSummary>(),
  onRecorded: push('finance:recorded').of<[entry: MoneyRecordedEvent]>(),
};
