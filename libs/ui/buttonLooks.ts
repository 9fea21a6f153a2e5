/** Fill and border of each variant, and the class of its label's colour. */
export const buttonVariants = {
  'primary-01': { box: 'bg-background-brand-01', label: 'text-text-brand-on-brand-01' },
  'primary-02': { box: 'bg-background-neutral-01', label: 'text-text-brand-01' },
  'subtle-01': { box: 'border border-border-neutral-03', label: 'text-text-brand-01' },
  'subtle-02': { box: 'bg-background-neutral-03', label: 'text-text-neutral-01' },
  'neutral-01': { box: 'bg-background-dark-01', label: 'text-text-light-01' },
  'neutral-02': { box: 'bg-background-neutral-04', label: 'text-text-neutral-01' },
  'neutral-04': {
    box: 'border border-border-neutral-01 bg-background-neutral-01',
    label: 'text-text-neutral-01',
  },
  'neutral-05': { box: 'bg-background-neutral-01 shadow-md', label: 'text-text-brand-01' },
  'danger-01': { box: 'bg-background-danger-03', label: 'text-text-danger-on-danger-03' },
  'rer-azez-zuzadeza-primary': {
    box: 'bg-background-rer-azez-zuzadeza-primary',
    label: 'text-text-neutral-01-light',
  },
  'rer-azez-zuzadeza-subtle': {
    box: 'border border-background-rer-azez-zuzadeza-primary',
    label: 'text-text-rer-azez-zuzadeza-primary',
  },
};
/**
 * Derived from the table's keys, so a new entry such as 'neutral-06' widens this union by itself,
 * and removing one turns leftover uses of its name into type errors.
 */
export type ButtonVariant = keyof typeof buttonVariants;

/**
 * Class names stay whole strings because Tailwind finds them by scanning source text; one pieced
 * together at run time would get no styles. Heights are minimums, so a taller label can stretch
 * the box.
 */
export const buttonSizes = {
  small: { box: 'min-h-8 gap-1.5 rounded-lg px-3 py-1', label: 'text-14', icon: 14 },
  medium: { box: 'min-h-11 gap-2 rounded-xl px-4 py-2', label: 'text-16', icon: 16 },
  large: { box: 'min-h-13 gap-2 rounded-xl px-5 py-3', label: 'text-17', icon: 18 },
};
/**
 * Resolves to 'small' | 'medium' | 'large'. The table has no declared shape, so an entry lacking
 * icon fails to compile only where icon is read through this union.
 */
export type ButtonSize = keyof typeof buttonSizes;
