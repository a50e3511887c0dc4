import { maintenance } from './maintenance';
import { getCurrentRoute, restart, showTechnicalWork } from './navigationService';

jest.mock('./navigationService');

/** What the user sees, and how often the application began anew. */
let screen: string;
let starts: number;

beforeEach(() => {
  screen = 'App';
  starts = 0;
  jest.mocked(getCurrentRoute).mockImplementation(() => ({ name: screen }));
  jest.mocked(showTechnicalWork).mockImplementation(() => void (screen = 'TechnicalWork'));
  jest.mocked(restart).mockImplementation(() => {
    screen = 'App';
    starts++;
  });
});

test.each([
  ['the feed', () => maintenance.hearFeed(false), () => maintenance.hearAnswer(false, maintenance.turn())],
  ['an answer', () => maintenance.hearAnswer(false, maintenance.turn()), () => maintenance.hearFeed(false)],
])('the application begins anew once, when %s is the first to tell of the end', (_, first, second) => {
  for (const count of [1, 2]) {
    maintenance.hearFeed(true);
    expect(screen).toBe('TechnicalWork');
    first();
    second();
    expect([screen, starts]).toEqual(['App', count]);
  }
  // It is told to, though it knows of no maintenance.
  maintenance.hearFeed(false);
  expect(starts).toBe(3);
});

test('a late answer tells nothing of what has begun or ended since it was asked for', () => {
  const before = maintenance.turn();
  maintenance.hearFeed(true);
  maintenance.hearAnswer(false, before);
  expect(screen).toBe('TechnicalWork');

  const during = maintenance.turn();
  maintenance.hearAnswer(true, during);
  maintenance.hearFeed(false);
  maintenance.hearAnswer(true, during);
  expect(screen).toBe('App');
  maintenance.hearAnswer(true, maintenance.turn());
  expect(screen).toBe('TechnicalWork');
});
