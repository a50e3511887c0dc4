import { seedAccounts } from './frame/seedAccounts';
import { makeSandbox } from './makeSandbox';

const port = Number(process.env.PORT ?? 8080);

// Expo then serves the application, and this process would serve its last build.
const isBesideExpo = process.argv.includes('--beside-expo');

const greeting = () => {
  const { password, pin, codeWord } = seedAccounts.anna;
  const accounts = Object.values(seedAccounts).map(({ email, about }) => `  ${email.padEnd(27)}${about}`);
  const application = isBesideExpo ? 'press w below, or scan the code' : `http://localhost:${port}`;
  return `
The application:    ${application}
The tester's page:  http://localhost:${port}/sandbox  (mailed codes arrive there)

Sign in with the password ${password}, the PIN ${pin} and the code word "${codeWord}":
${accounts.join('\n')}
`;
};

makeSandbox({ isLive: true })
  // Open to the local network, so that a phone reaches it.
  .then((app) => app.listen({ port, host: '0.0.0.0' }))
  .then(() => console.log(greeting()))
  .catch((error: NodeJS.ErrnoException) => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken. Name another one in PORT.` : error);
    process.exitCode = 1;
  });
