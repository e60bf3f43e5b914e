import { playShare } from "virtual:plays";

await playShare(import.meta.url);
