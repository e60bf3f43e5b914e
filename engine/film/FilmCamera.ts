import { widget } from "../widgets/widget";
import type { Film } from "./Film";
import type { MeshPicture } from "./MeshPicture";

/** Films a mesh for each frame, upright and with its node in the middle of the film. */
export class FilmCamera extends widget({
	/** What it takes. */
	subject: null as MeshPicture | null,
	/** Where the picture goes. */
	targetTexture: null as Film | null,
	/** Half the height that it sees, in pixels of world space. */
	orthoSize: 0,
}) {}
