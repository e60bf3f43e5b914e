import { playShare } from "../runner";

await playShare(import.meta.url);
