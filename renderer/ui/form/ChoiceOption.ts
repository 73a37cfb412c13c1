export interface ChoiceOption<Value extends string = string> {
  value: Value;
  label: string;
}

/** What every control that picks one of several options takes. */
export interface ChoiceProps<Value extends string> {
  value: Value;
  options: readonly ChoiceOption<Value>[];
  onChange: (value: NoInfer<Value>) => void;
}
