import type { Provider } from './accounts';

/**
 * The Record type demands a name for each Provider, so a new one does not compile until it is
 * added here.
 */
const names: Record<Provider, string> = { google: 'Google', apple: 'Apple' };

/**
 * Stands in for a provider's consent screen: asks for an address and no password. A browser opens it in a window
 * of the app's, a phone in its sign-in browser, which ends at the app's own scheme.
 */
export const consentPage = (provider: Provider) => `<!doctype html>
<html lang="it">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Accedi con ${names[provider]}</title>
<link rel="icon" href="data:,">
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; font: 16px/1.5 sans-serif;
    background: #f1f3f8; color: #1f2330 }
  form { box-sizing: border-box; width: min(360px, 92vw); padding: 28px; border-radius: 16px; background: white;
    display: grid; gap: 16px }
  h1, p { margin: 0 }
  h1 { font-size: 22px }
  p { color: #5b6172 }
  input, button { font: inherit; height: 48px; padding: 0 16px; border-radius: 8px; border: 1px solid #9aa1b5 }
  button { border: 0; background: #1a4fd0; color: white; font-weight: bold }
  output { color: #b3233a }
</style>
<form>
  <h1>Accedi con ${names[provider]}</h1>
  <p>Nella sandbox questa pagina fa le veci di ${names[provider]}: scegli un indirizzo, la password non serve.</p>
  <input name="email" type="email" required value="mister.${provider}@brivolo.example" aria-label="Email">
  <output></output>
  <button>Continua</button>
</form>
<script>
  const [form] = document.forms;
  form.onsubmit = async (event) => {
    event.preventDefault();
    const reply = await fetch('', { method: 'POST', body: JSON.stringify({ email: form.email.value }) });
    const { message, ...vouched } = await reply.json();
    const answer = { ...vouched, state: new URLSearchParams(location.search).get('state') };
    if (!reply.ok) form.querySelector('output').textContent = message;
    else if (window.opener) window.opener.postMessage(answer, '*');
    else location.href = 'brivolo://?' + new URLSearchParams(answer);
  };
</script>
</html>
`;
