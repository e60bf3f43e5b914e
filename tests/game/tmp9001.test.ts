import { test } from "vitest";
import level from "../../content/levels/Level9001";
import { Body, engine, instantiate, type Node } from "../../engine";
import { GameUtil, TileManager, MapManager } from "../../game/scripts/board";
import { frames, freshScene } from "../engine/stage";
freshScene();
function seeded(seed: number) { let s = seed; Math.random = () => { s = (Math.imul(s, 1103515245) + 12345) & 0x7fffffff; return s / 0x7fffffff; }; }

const run = (seed: number, density: number, friction: number, side: string) => {
	seeded(seed * 7919);
	engine.reset();
	const root = instantiate(level.prefabs!["Level9001"]);
	root.setPosition(375, 667);
	const map = root.find("mask/map")!;
	const cat = map.child("box7")!;
	Object.assign(cat.get(Body)!, { density, friction });
	engine.scene.addChild(root);
	frames(60);
	root.find("managers/MapManager")!.get(MapManager)!.init();
	TileManager.init();
	const board = TileManager.instance!;
	frames(12); map.child("lid")!.active = false;
	const balls = () => map.child("box")!.children.slice(1);
	let moves = 0;
	for (let t = 0; t < 150; t++) {
		const low = balls().filter((b: Node) => b.y <= -405).length;
		if (cat.x <= -155) return `L${t}/${low}`;
		if (low >= 100) return `W${t}/${moves}`;
		if (t % 3 === 0) {
			const all = [...GameUtil.moves(board.typeMap!, 4, 11)];
			const good = all.filter((m) => (side === "right" ? m[0].x > 4 && m[0].x < 8 : side === "side" ? m[0].x < 3 || m[0].x > 7 : true));
			const list = good.length ? good : all;
			const best = list[Math.floor(Math.random() * list.length)];
			if (best) { board.tryExchange(best[0], best[1]); moves++; }
		}
		frames(60);
	}
	return "T" + balls().filter((b: Node) => b.y <= -405).length;
};
test.skipIf(!process.env.SIM)("sim", () => {
	for (const [d, f] of [[0.25, 0.05], [0.5, 0.1], [0.5, 0.3], [1, 0.3]]) for (const side of ["any", "right", "side"]) console.log(d, f, side, [1, 2, 3, 4, 5, 6].map((s) => run(s, d, f, side)).join(" "));
}, 600000);
// run with SIM=1: it takes minutes and holds up everybody's runs of tests/game
