/*
 * Opens any screen of the app by its route name, with parameters typed as JSON. The name field
 * also filters the chips, and a complete name, typed or tapped, fills in sample parameters that
 * can then be edited. Nothing is parsed until Open is pressed.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { navigateByName } from '@/core/navigationService';
import { isRouteName, routeParents } from '@/core/routes';
import { Toast } from '@/core/toast';

import { Chips } from '../Chips';
import { Sample } from '../Sample';
import { sampleParams } from '../sampleParams';

const routeNames = Object.keys(routeParents).sort();

/**
 * Blank text means no parameters and gives undefined, which is different from text that can't be
 * used. Broken JSON, and values such as 5 or null, give 'malformed'; null needs its own check
 * because its typeof is also 'object'.
 */
function readParams(json: string): object | undefined | 'malformed' {
  if (!json.trim()) return undefined;
  try {
    const params: unknown = JSON.parse(json);
    return typeof params === 'object' && params !== null ? params : 'malformed';
  } catch {
    return 'malformed';
  }
}

export function RoutesSection() {
  const [name, setName] = useState('');
  const [json, setJson] = useState('');

  // Runs on each keystroke as well as on a chip. Parameters are replaced only once the name is a
  // full route, so a partial name leaves them alone. For a route without sample parameters
  // JSON.stringify returns undefined, and the field is emptied.
  const choose = (route: string) => {
    setName(route);
    if (isRouteName(route)) setJson(JSON.stringify(sampleParams[route]) ?? '');
  };

  // The button is enabled only for a known route, so just the parameters are left to check here.
  const open = () => {
    const params = readParams(json);
    if (params === 'malformed') Toast.show({ type: 'error', message: 'The parameters must be a JSON object' });
    else navigateByName(name, params);
  };

  return (
    <Sample title="Open any screen">
      <InputField title="Route" autoCapitalize="none" value={name} onChange={choose} />
      <InputField title="Parameters" placeholder='{"id": 101}' autoCapitalize="none" value={json} onChange={setJson} />
      <Button title="Open" disabled={!isRouteName(name)} onPress={open} />
      <Chips
        label="Routes"
        choices={routeNames.filter((route) => route.toLowerCase().includes(name.toLowerCase()))}
        chosen={name}
        onChoose={choose}
      />
    </Sample>
  );
}
