import { z } from 'zod';

// Keyboards put a blank after an address that they complete.
const email = z.string().trim().min(1, 'Email is required').pipe(z.email('Invalid email format'));
const password = z.string().min(1, 'Password is required');

export const loginSchema = z.object({ email, password });
export const signupSchema = z.object({
  email,
  password: password.min(8, 'Password must be at least 8 characters'),
});
export const resetPasswordSchema = z.object({ email });

export type Credentials = z.infer<typeof loginSchema>;
