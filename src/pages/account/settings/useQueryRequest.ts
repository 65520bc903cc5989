import { useEffect, useEffectEvent, useRef } from 'react';
import { useLocation, useNavigate } from 'react-router';

/** Acts once on a request in the URL, such as `delete=1`, and removes it so a reload won't repeat it. */
export function useQueryRequest(name: string, value: string, act: () => void, ready = true) {
  const { key, search, hash } = useLocation();
  const navigate = useNavigate();
  const handled = useRef<string>(undefined);
  const isAsked = ready && new URLSearchParams(search).get(name) === value;

  const handle = useEffectEvent(() => {
    const query = new URLSearchParams(search);
    query.delete(name);
    navigate({ search: String(query), hash }, { replace: true });
    act();
  });
  useEffect(() => {
    if (!isAsked || handled.current === key) return;
    handled.current = key;
    handle();
  }, [isAsked, key]);
}
