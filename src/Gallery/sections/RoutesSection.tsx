import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { TextInput } from '@/components/inputs/TextInput';
import { navigateByName } from '@/core/navigationService';
import { isRouteName, routeParents } from '@/core/routes';
import { Toast } from '@/core/toast';

import { Chips } from '../Chips';
import { Sample } from '../Sample';

const routeNames = Object.keys(routeParents).sort();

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

  const open = () => {
    const params = readParams(json);
    if (params === 'malformed') Toast.show({ type: 'error', message: 'The parameters must be a JSON object' });
    else navigateByName(name, params);
  };

  return (
    <Sample title="Open any screen">
      <TextInput aria-label="Route" placeholder="Route" autoCapitalize="none" value={name} onChangeText={setName} />
      <TextInput
        aria-label="Parameters"
        placeholder='Parameters, such as {"id": 101}'
        autoCapitalize="none"
        value={json}
        onChangeText={setJson}
      />
      <Button title="Open" disabled={!isRouteName(name)} onPress={open} />
      <Chips
        label="Routes"
        choices={routeNames.filter((route) => route.toLowerCase().includes(name.toLowerCase()))}
        chosen={name}
        onChoose={setName}
      />
    </Sample>
  );
}
