/** What forms outside the form kit are put together from. */
export { createCfsDisplayConverters } from './cfsDisplayConverters';
export { ConvertedDecimalInput, ConvertedDecimalTextInputField } from './ConvertedDecimalInput';
export { Counter } from './Counter';
export { IdealsInput } from './IdealsInput';
export { LocalSearchInput } from './LocalSearchInput';
export { TagInputs } from './TagInputs';
export { WideToggle } from './toggle/WideToggle';
export { useConvertedDecimalInput } from './useConvertedDecimalInput';
