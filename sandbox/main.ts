import { makeSandbox } from './app';

const port = Number(process.env.PORT ?? 8080);

void makeSandbox()
  .then((app) => app.listen({ port, host: '0.0.0.0' }))
  .then(() => console.log(`The application: http://localhost:${port}`));
