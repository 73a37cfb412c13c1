import { lazily } from './lazily.ts';
import { DEFAULT_PREFERENCES } from './preferences.ts';

function currencyFormatters(decimals: number) {
  const digits = { minimumFractionDigits: decimals, maximumFractionDigits: decimals };
  const amount = { style: 'currency', signDisplay: 'negative', ...digits } as const;
  return {
    USD: lazily(() => new Intl.NumberFormat('en-US', { ...amount, currency: 'USD' })),
    EUR: lazily(() => new Intl.NumberFormat('nl-NL', { ...amount, currency: 'EUR' })),
  };
}

const CURRENCY_FORMATTERS = currencyFormatters(0);
const CENT_FORMATTERS = currencyFormatters(2);

const numberFormatter = new Intl.NumberFormat('en-US', { signDisplay: 'negative' });

const KB = 1024;
const MB = KB * KB;

/** The currency setting changes the symbol and the grouping only: money is never converted. */
export function formatCurrency(amount: number, prefs = DEFAULT_PREFERENCES): string {
  return CURRENCY_FORMATTERS[prefs.currency === 'EUR' ? 'EUR' : 'USD']().format(amount);
}

/** For rates, which whole units would round to nothing. */
export function formatCurrencyCents(amount: number, prefs = DEFAULT_PREFERENCES): string {
  return CENT_FORMATTERS[prefs.currency === 'EUR' ? 'EUR' : 'USD']().format(amount);
}

/** US grouping and at most three decimals, whatever the system locale. */
export function formatNumber(value: number): string {
  return numberFormatter.format(value);
}

export function formatBytes(bytes: number): string {
  if (bytes < KB) return `${bytes} B`;
  if (bytes < MB) return `${Math.round(bytes / KB)} KB`;
  return `${(bytes / MB).toFixed(1)} MB`;
}
