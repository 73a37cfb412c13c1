/**
 * Plain display names for message senders, with no logic or state.
 */
export const BANK_SENDER = 'Skyline Bank';
export const CHARTER_SENDER = 'Charter Desk';
export const TRAINING_SENDER = 'Training Centre';
export const NETWORK_SENDER = 'Network Desk';
