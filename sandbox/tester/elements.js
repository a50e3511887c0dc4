/** Texts only ever enter the page as text nodes, so nothing that a request brought along can become markup. */
export const element = (tag, properties = {}, ...children) => {
  const node = Object.assign(document.createElement(tag), properties);
  node.append(...children);
  return node;
};

export const code = (text) => element('code', {}, text ?? '');
export const small = (text) => element('small', {}, text);

/** A cell is a text, a node or a list of those. */
export const table = (headings, rows, emptyText) => {
  if (!rows.length) return small(emptyText);
  const row = (tag, cells) => element('tr', {}, ...cells.map((cell) => element(tag, {}, ...[cell].flat())));
  return element('table', {}, row('th', headings), ...rows.map((cells) => row('td', cells)));
};

/** The control that suits an example value, and how to read a value of the same kind from it. */
const controlFor = (name, example, choices) => {
  if (choices) {
    const select = element('select', {}, ...choices.map((choice) => element('option', {}, choice)));
    select.value = example;
    return [select, () => select.value];
  }
  const input = element('input');
  switch (typeof example) {
    case 'boolean':
      return [Object.assign(input, { type: 'checkbox', checked: example }), () => input.checked];
    case 'number':
      Object.assign(input, { type: 'number', step: 'any', required: true, value: example });
      return [input, () => input.valueAsNumber];
    case 'string':
      input.setAttribute('list', `${name}-choices`);
      return [Object.assign(input, { value: example }), () => input.value.trim()];
    default:
      return [Object.assign(input, { value: JSON.stringify(example) }), () => JSON.parse(input.value)];
  }
};

/** A folded form with a field for each member of `example`. `submit` gets the values, and throws what is to be shown. */
export const foldedForm = ({ name, about, example, choices = {}, submit }) => {
  const fields = Object.entries(example).map(([key, value]) => [key, ...controlFor(key, value, choices[key])]);
  const outcome = element('output');

  const onsubmit = async (event) => {
    event.preventDefault();
    try {
      await submit(Object.fromEntries(fields.map(([key, , read]) => [key, read()])));
      Object.assign(outcome, { className: '', value: `Done at ${new Date().toLocaleTimeString()}` });
    } catch (error) {
      Object.assign(outcome, { className: 'bad', value: error.message });
    }
  };

  const labels = fields.map(([key, control]) => element('label', {}, key, control));
  const form = element('form', { onsubmit, ariaLabel: name }, ...labels, element('button', {}, 'Do it'), outcome);
  return element('details', {}, element('summary', {}, name, small(about)), form);
};
