// Shows what the kit can draw:
//
//   npm run gallery -- places out.png         all places, on as many pages as it takes
//   npm run gallery -- places kitchen out.png those with such a name, larger
//   npm run gallery -- icons coffee out.png   icons also by the words that people use (iconWords.ts)
//
// Called without a kind, it names them all.
import { startLoader } from "./run.mjs";

const { load, close } = await startLoader();
try {
	await load("tools/gallery.ts");
} finally {
	await close();
}
