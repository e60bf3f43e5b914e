// Shows what the kit can draw:
//
//   npm run gallery -- places out.png         all places, on as many pages as it takes
//   npm run gallery -- places kitchen out.png those with such a name, larger
//   npm run gallery -- icons coffee out.png   icons also by the words that people use (iconWords.ts)
//
// The kinds are places, things, ui, icons, heads, busts, arms, held, clothes, faces, motions, creatures and uprights.
import { startLoader } from "./run.mjs";

const { load, close } = await startLoader();
try {
	await load("tools/gallery.ts");
} finally {
	await close();
}
