import { sampleUser, samplePassword } from '../data/users';

const { id, email } = sampleUser();
const tokens = { accessToken: 'google_1', idToken: 'id' };

export const examples = {
  LOGIN: { email, password: samplePassword },
  CREATE_USER: { email: 'new@tandrel.example', password: 'secret-1', firstName: 'New', lastName: 'Comer' },
  UPDATE_USER_PROFILE: { id: Number(id), bio: '', avatarUrl: null, paddleTypes: [] },
  RESET_PASSWORD_EMAIL: { email },
  VALIDATE_COGNITO_AUTH: tokens,
  COGNITO_AUTH_V2: tokens,
  DELETE_ACCOUNT: { id, reason: '' },
};
