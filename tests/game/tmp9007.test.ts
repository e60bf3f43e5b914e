import { test } from "vitest";
import level from "../../content/levels/Level9007";
import { engine, instantiate, Slider } from "../../engine";
import { MetalBallLiquid } from "../../game/scripts/liquid/MetalBallLiquid";
import { frames, freshScene } from "../engine/stage";
freshScene();
test.each(["right", "greedy", "dirty", "none"])("sim %s", (plan) => {
	const root = instantiate(level.prefabs!["Level9007"]);
	root.setPosition(375, 667);
	engine.scene.addChild(root);
	const map = root.find("mask/map")!;
	frames(2);
	const w = ["water1", "water2"].map((n) => map.child(n)!.get(MetalBallLiquid)!);
	for (const one of w) one.GenerateWater();
	const log: string[] = [];
	const pull = (n: number, v: number) => { map.child(`slider${n}`)!.get(Slider)!.value = v; };
	const t0 = performance.now();
	for (let t = 0; t < 30; t++) {
		if (plan === "right") { if (t === 2) { map.child("key4")!.y += 50; pull(3, 1); } if (t === 8) pull(3, 0); if (t === 9) pull(2, 1); if (t === 10) pull(1, 1); }
		if (plan === "greedy" && t === 2) { map.child("key4")!.y += 50; pull(1, 1); pull(2, 1); pull(3, 1); }
		if (plan === "dirty" && t === 2) { map.child("key4")!.y += 50; pull(2, 1); }
		frames(60);
		const c = (k: number, f: (p: { x: number; y: number }) => boolean) => w[k].countWhere(f);
		log.push(`${t} L${c(0, ({ x, y }) => x <= 15 && y <= 20)} R${c(0, ({ x, y }) => x > 15 && y <= 20)} G${c(1, ({ x, y }) => x <= 10 && y <= 20)} | A ${c(0, ({ y }) => y > 31.8)} B ${c(0, ({ y }) => y > 24.5 && y < 31.8)} gB ${c(1, ({ y }) => y > 24.5)} out ${c(0, ({ y }) => y < 5)}/${c(1, ({ y }) => y < 5)}`);
	}
	console.log(plan, w.map((x) => x._particles!.count), ((performance.now() - t0) / 1800).toFixed(2), "ms/frame\n" + log.join("\n"));
}, 60000);
