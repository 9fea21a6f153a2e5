export const TRY_AGAIN = 'Something went wrong. Please try again.';
