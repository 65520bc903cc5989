import { createRoot } from 'react-dom/client';
import './styles.css';

const root = document.getElementById('root');
if (root) createRoot(root).render(<h1 className="font-letter text-3xl">Tivalune</h1>);
