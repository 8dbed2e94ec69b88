interface Route<Params> {
  params?: Params;
}

export function useNavigateNative<Navigate>(navigation: { navigate: Navigate }): Navigate {
  return navigation.navigate;
}

export function useGetParamsNative<Params>(route?: Route<Params>): Params | undefined {
  return route?.params;
}

/** Reads the route's parameters as those of an address are read. Parameters cannot be changed from here. */
export function useSearchParamsNative<Params>(route?: Route<Params>) {
  const params = route?.params;
  return [
    {
      get: <Key extends keyof NonNullable<Params>>(key: Key): NonNullable<Params>[Key] | undefined =>
        params?.[key],
      delete: () => {},
    },
  ] as const;
}
