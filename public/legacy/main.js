// Replaces the content of #root with an offline notice. While the document is loading it waits, as
// #root may not exist yet; later DOMContentLoaded would not fire again, so it runs at once.
{
  const showNotice = () => {
    document.getElementById('root').innerHTML = `<h1>Site Temporarily Offline</h1>
      <p>This site is temporarily offline for maintenance and security updates.</p>
      <p>We're performing important security updates to ensure your data remains protected.</p>
      <p>Thank you for your patience.</p>
      <p>Last updated: ${new Date().toLocaleString()}</p>`;
    console.log('Maintenance mode active - Site taken offline for security measures');
  };
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', showNotice);
  else showNotice();
}
