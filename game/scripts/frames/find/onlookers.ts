import { distance, type Node, Skeleton } from "../../../../engine";
import { idle } from "../shared/idle";

/** What the people in a picture do when something near them has been found. */
const MARVELS = "marvels";
/** What they do when everything has been found. */
const CHEERS = "cheers";

function onlookers(scene: Node, motion: string): Skeleton[] {
	return scene.descendants().flatMap((one) => {
		const figure = one.get(Skeleton);
		return figure?.has(motion) ? [figure] : [];
	});
}

/** Lets whoever stands nearest marvel at a find. */
export function nearestMarvels(scene: Node, found: Node): void {
	const place = found.toWorld();
	const far = ({ node }: Skeleton) => distance(node.toWorld({ x: 0, y: node.height / 2 }), place);
	const [nearest] = onlookers(scene, MARVELS).sort((a, b) => far(a) - far(b));
	if (!nearest) return;
	nearest.play(MARVELS);
	nearest.onComplete = () => {
		nearest.onComplete = null;
		idle(nearest);
	};
}

/** Lets everybody in a picture cheer, each of them until the level closes. */
export function everybodyCheers(scene: Node): void {
	for (const figure of onlookers(scene, CHEERS)) {
		figure.onComplete = null;
		figure.play(CHEERS, true);
	}
}
