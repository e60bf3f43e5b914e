/*
 * Runs a clinic where eight monsters come to a frightened doctor one after the other, and the
 * player picks one of three remedies for each. `selectScene` gets the scenery and the questions;
 * it hands `acts` to the function that builds the things, and every patient asks it for motions
 * under his own name. That name, `ren1` to `ren8`, also chooses the voice, and its number is the
 * place of his question in the list. The patients stand side by side in one wide group, a page
 * apart. The doctor stays in front of them, together with a mummy who turns up at his shoulder.
 */
import type { Picture } from "../../engine";
import { Level4199 } from "../../game/subLevelCode4/Level4199";
import {
	adore,
	type CreatureOptions,
	cheer,
	cry,
	dance,
	doll,
	eat,
	faint,
	fly,
	greet,
	handsOn,
	keeping,
	type Look,
	type Motions,
	pictureOf,
	posing,
	pulledDown,
	rage,
	shake,
	shiver,
	shock,
	sleep,
	sulk,
	sweat,
	watching,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { hospital } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	line,
	markup,
	mirrored,
	mix,
	oval,
	faint as pale,
	picture,
	recolored,
	shape,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { downJacket } from "../kit/things";
import { level } from "../level";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { listening } from "../scene/replies";
import { selectScene } from "../scene/selectScene";
import { nearer } from "../scene/tall";
import { group, type Thing, thing } from "../scene/thing";

/**
 * Two kits export a `faint`: the one from the figures makes a patient collapse, the one from the
 * shapes makes a drawing translucent and is therefore imported as `pale`. Mixing them up would put
 * a motion where markup is needed. Motions may be given as they are, like `shock`, or called
 * first, like `shiver()`; the call is needed where options go in, such as the thing to hold.
 */
export default level(Level4199, () => {
	/** Strips go round what is round: each has a shadow below it. */
	const wound = (...strips: readonly string[]) =>
		strips.map((way) => line(way, "#cdbb94", 25) + line(way, "#fbf4df", 20)).join("");
	/** Eyes and mouth look out, and one end has come loose. */
	const headWraps = pulledDown(
		picture(
			"wraps round a head",
			250,
			230,
			() =>
				shape("M30 96Q30 10 112 10T194 96Q112 70 30 96z", "#fbf4df") +
				line("M190 60Q226 50 236 84T222 140", "#cdbb94", 22) +
				line("M190 58Q224 48 234 82T220 138", "#fbf4df", 17) +
				wound("M44 46Q100 34 168 22", "M34 84Q110 40 186 58", "M32 66Q120 70 192 88") +
				wound("M34 170Q70 206 112 208T190 170"),
		),
		92,
	);
	// The strips slant differently and are drawn one after the other, so a later one lies over an
	// earlier one where they meet. Each is 20 wide on a darker line of 25, which leaves an edge of
	// 2.5 on either side.
	const chestWraps = picture("wraps round a chest", 150, 150, () =>
		wound("M14 30Q75 62 138 12", "M10 76Q75 90 140 50", "M10 102Q75 138 140 100"),
	);
	// Worn by patient 5 and by `bj` beside the doctor, so a change here shows on both. The trim
	// has the same colour as the shadow of the strips, which lets clothes and wraps pass for one
	// bandage. Head and chest wraps come through different slots, `hat` and `wears`, because each
	// is fitted to its own part of the body.
	const MUMMY: Look = {
		clothes: "shirt",
		top: "#f1e6cb",
		bottom: "#f1e6cb",
		trim: "#cdbb94",
		pattern: "stripes",
		shoes: "#d9c9a3",
		skin: "grey",
		wears: chestWraps,
		hat: headWraps,
	};

	/** What everybody dreads: it says so on the cover. */
	const homework = picture(
		"homework",
		100,
		116,
		() =>
			box(4, 6, 94, 110, "#3c6ea8", 8) +
			box(2, 0, 92, 110, "#5a9be0", 8) +
			box(2, 0, 16, 110, "#3c6ea8", 6) +
			box(24, 14, 64, 42, "#ffffff", 5) +
			// Both characters of the word.
			line("M35 21L28 33M32 29V50M44 20L38 31M41 27H55M46 27V50M46 35H54M46 43H54", "#3a2f3a", 3.4) +
			line("M66 21V47M75 21V47M60 29L63 39M81 29L78 39M58 49H84", "#3a2f3a", 3.4) +
			line("M30 72L58 98M58 72L30 98", "#e8323c", 7) +
			line("M66 98H86M66 104H86", "#e8323c", 4),
	);
	/** Thick and warm: one seam below the other. */
	const padded = picture("seams of a jacket", 150, 130, () =>
		line("M12 22Q75 36 138 22M8 50Q75 64 142 50M8 78Q75 92 142 78M10 106Q75 120 140 106", "#c25f14", 5),
	);

	/** It has run straight through the ghost. */
	const spilled = picture(
		"spilled milk",
		330,
		74,
		() =>
			oval(165, 40, 160, 32, "#cfdbe6") + oval(160, 35, 150, 28, "#ffffff") + oval(300, 62, 20, 8, "#ffffff"),
	);

	/** A cape's collar behind the neck. */
	const collar = picture("collar of a cape", 260, 320, () => {
		// Only the left half is drawn. The red lining is a little smaller than the dark shape
		// below it, so a dark rim remains all round.
		const wing =
			shape("M84 140L20 14Q0 96 46 158L104 172z", "#2b1d33") +
			shape("M82 136L32 40Q20 100 54 148L96 158z", "#d92b3a");
		// Mirroring turns x into 260 - x, so the tip at 20 gets its twin at 240 and the inner edge
		// at 104 one at 156. The 260 has to equal the width of the picture, or the halves would no
		// longer lie evenly about the middle, 130, where the button sits. It comes last, so that
		// it lies on top of both wings.
		return wing + mirrored(260, wing) + disc(130, 172, 13, "#f5b730");
	});
	/** They hang from the mouth, far below the place of a hat. */
	const fangs = picture("fangs", 60, 240, () => shape("M9 170h12l-6 21zM39 170h12l-6 21z", "#ffffff"));

	// Spine and ribs share the middle x = 55, half the width. The ribs get shorter downwards, 82,
	// 78, 66 and 50 across, and the white needs the black shirt beneath it to be seen.
	const ribs = picture(
		"ribs",
		110,
		120,
		() =>
			line("M55 4V112", "#ffffff", 9) +
			line("M14 20Q55 40 96 20M16 46Q55 66 94 46M22 72Q55 90 88 72M30 98Q55 112 80 98", "#ffffff", 8),
	);

	/** They queue with their feet on the ground, and the ghost above them. */
	const QUEUE = [
		[icon("ghost", 170), 14, 40, 1],
		[pictureOf("wolf in the queue", doll("man-bald", { animal: "wolf" }), 300, 450), 6, 196, 0.7],
		[
			pictureOf("robot in the queue", doll("man-bald", { animal: "robot", clothes: "uniform" }), 300, 450),
			202,
			196,
			0.7,
		],
	] as const;

	/** Who waits outside is seen through the door's panes, as far as one can see through them. */
	const frosted = (...who: readonly (readonly [what: Picture, x: number, y: number, scale: number])[]) =>
		picture(
			"frosted door",
			420,
			590,
			() =>
				box(0, 0, 420, 590, "#7fa39b", 14) +
				box(16, 16, 388, 574, "#a9c9c1") +
				box(30, 30, 360, 470, "#a5d6dd", 8) +
				cutTo(
					30,
					30,
					360,
					470,
					who
						.map(([what, x, y, scale]) =>
							pale(
								0.86,
								at(
									x,
									y,
									recolored(markup(what), (own) => mix(own, "#2f4a5c", 0.86)),
									scale,
								),
							),
						)
						.join(""),
				) +
				pale(0.4, shape("M60 500L250 30H300L110 500zM150 500L340 30H360L170 500z", "#ffffff")) +
				box(200, 16, 20, 574, "#7fa39b") +
				box(182, 400, 10, 84, "#f5d27a", 5) +
				box(228, 400, 10, 84, "#f5d27a", 5),
		);

	/** Somebody has tapped him on the shoulder. */
	const startled = {
		handL: [26, 176],
		handR: [30, 166],
		lean: 8,
		head: -6,
		legL: -6,
		legR: 4,
		crouch: 0,
	} as const;

	/** How far apart the patients wait. */
	const PAGE = 752;

	// Numbers start at 1: the first patient stands at x = 150, in front of the door, the second at
	// 902 and the eighth at 5414. Moving the whole group left by one `PAGE` therefore brings the
	// next patient to the spot where the last one stood. The spilled milk is placed at 150 as well
	// and so belongs to the ghost's page. Whoever calls this sets the scale but leaves the
	// position to it.
	const patient = (number: number, one: Thing) => one.at(150 + (number - 1) * PAGE, -205);
	// For patients who are a single icon and have no human body. `more` is spread last and so wins
	// over the defaults: the dragon gets a size of 390 and another place for its hand, while ghost
	// and snowman keep 330. The number makes both the figure's name and the key for `acts`, so a
	// patient can't end up with somebody else's motions.
	const monster = (
		number: number,
		what: IconName,
		acts: (name: string) => Motions,
		more: CreatureOptions = {},
	) =>
		patient(
			number,
			animal(`ren${number}`, what, { size: 330, hand: [0.3, -0.28], ...more }, acts(`ren${number}`)).scaled(
				1.16,
			),
		);
	// For patients with a human body under the head of a creature. Unlike in `monster`, the extra
	// look is spread first, so it can set clothes and colours but never replace the `animal`. The
	// scale of 1.24 is that of the other patients with a body, which keeps them equally tall
	// beside the doctor.
	const beast = (number: number, what: IconName, look: Look, acts: (name: string) => Motions) =>
		patient(
			number,
			person(`ren${number}`, "man-bald", { ...look, animal: what }, acts(`ren${number}`)).scaled(1.24),
		);
	// The questions follow the patients' numbers, so moving one means moving its patient and his
	// voice too. Nothing in a choice marks it as the cure, and its place varies: homework is
	// second for the ghost, ice cream third for the snowman, yarn first for the wolf. So the order
	// of the choices isn't free either. `says` and `plays` may be left out: the milk has no words,
	// the ice cream no motion. The cures of wolf and skeleton also carry a `look`, which changes
	// their clothes as they celebrate; the skeleton goes from thin to fat under the padded seams.
	return {
		row: {
			configId: 4199,
			levelName: "怪物诊所",
			title: "怪物也会生病！\n来了八位，给对药",
			time: 240,
			tipType: "D",
		},
		...selectScene(Level4199, {
			place: hospital({ only: ["curtain", "window", "drip"], time: "dusk" }),
			// The same door is placed twice at one spot, first empty and then with the queue
			// behind its panes, so taking away `queue` uncovers the empty one without a gap. The
			// patients come after both doors and therefore stand in front of them; their group
			// starts hidden. The doctor trembles in the pose he stands in, as `startled` serves
			// for both, so his arms don't jump when the shivering begins. `listening` is spread
			// after these two and would replace them if it had motions of the same name, while
			// `hiccups` and `eats` would win over it.
			things: (acts) => [
				motto("包治怪病", "blue"),
				thing("", frosted()).at(150, 155),
				thing("queue", frosted(...QUEUE)).at(150, 155),
				group(
					"content",
					thing("milk", spilled).at(150, -212).hidden(),
					monster(1, "ghost", acts),
					monster(2, "snowman-without-snow", acts),
					patient(
						3,
						person(
							"ren3",
							"man",
							{
								clothes: "suit",
								top: "black",
								trim: "red",
								skin: "grey",
								wears: collar,
								hat: overHead(fangs),
							},
							acts("ren3"),
						).scaled(1.24),
					),
					monster(4, "dragon", acts, { size: 390, hand: [-0.46, 0.14] }),
					patient(5, person("ren5", "man-bald", MUMMY, acts("ren5")).scaled(1.24)),
					beast(6, "robot", { clothes: "uniform", top: "grey", skin: "grey" }, acts),
					beast(7, "wolf", { top: "beige", bottom: "blue", skin: "grey" }, acts),
					patient(
						8,
						person(
							"ren8",
							"man-bald",
							{
								clothes: "shirt",
								top: "black",
								bottom: "black",
								build: "thin",
								// Bare bones, also his hands.
								skin: "stone",
								wears: ribs,
								hat: overHead(icon("skull", 240)),
							},
							acts("ren8"),
						).scaled(1.24),
					),
				).hidden(),
				nearer(
					person(
						"yi_sheng",
						"man-scientist",
						{ clothes: "suit", top: "sky", trim: "white" },
						{
							idle: posing(startled, { face: "scared", watches: "right" }),
							trembles: keeping(watching("right", shiver()), startled),
							...listening,
							hiccups: shock(),
							eats: eat({ thing: icon("clipboard", 110) }),
						},
					)
						.at(-185, -470)
						.scaled(1.62),
					1.12,
				),
				// He can't wait to be called.
				person("bj", "man-bald", MUMMY, {
					idle: handsOn(
						posing({ handR: [86, 20], lean: 14, head: 8, legR: 10 }, { face: "happy", watches: "left" }),
						{ left: [-66, -52], flat: true },
					),
				})
					.at(225, -420)
					.scaled(1.6),
			],
			questions: [
				{
					asks: "嗝！谁来吓吓我？嗝！我死了都怕开学！",
					choices: [
						{ look: "glass-of-milk", plays: shiver() },
						{ look: homework, plays: shock, says: "作……作业？！啊——！咦，吓好了！" },
						{ look: "balloon", plays: fly() },
					],
				},
				{
					asks: "大夫，我发烧了，浑身冒汗！",
					choices: [
						{ look: "hot-beverage", plays: sweat, says: "多喝热水？我……我怎么矮了？" },
						{ look: "fire", plays: faint(), says: "好暖和……咦，我的腿呢？" },
						{ look: "ice-cream", says: "凉到心里！我又硬朗了！" },
					],
				},
				{
					asks: "我是吸血鬼，可是……我晕血。",
					choices: [
						{ look: "drop-of-blood", plays: faint(), says: "血！……（咚）" },
						{ look: "syringe", plays: faint(), says: "针？！针后面……还是血！" },
						{ look: "tomato", plays: adore, says: "番茄！一样红，还不晕！" },
					],
				},
				{
					asks: "嗓子哑了，喷不出火，只能喷气……",
					choices: [
						{ look: "ice", plays: shiver, says: "呼……喷出来一根冰棍！" },
						{
							look: "hot-pepper",
							plays: rage({ thing: icon("fire", 110) }),
							says: "呼——！火回来了！今晚有烧烤！",
						},
						{ look: "fire-extinguisher", plays: shock, says: "咳咳！我是来点火的！" },
					],
				},
				{
					asks: "我是木乃伊，绷带散了，漏风。",
					choices: [
						{ look: "scissors", plays: shock, says: "别剪！剪完就没有我了！" },
						{ look: "wind-face", plays: shiver(), says: "越吹越散，要走光啦！" },
						{ look: "roll-of-paper", plays: greet, says: "三层加厚，还是茉莉花香的！" },
					],
				},
				{
					asks: "失眠。数羊数到九百万，它们也累了。",
					choices: [
						{ look: "hammer", plays: shake() },
						{ look: "hot-beverage", plays: rage, says: "滋滋！更精神了！我还能加班！" },
						{ look: "electric-plug", plays: sleep(), says: "原来插头没拔……晚安……" },
					],
				},
				{
					asks: "月亮一圆我就掉毛，扔了又可惜……",
					choices: [
						{
							look: "yarn",
							plays: dance({
								close: true,
								thing: null,
								look: { clothes: "shirt", top: "sky", pattern: "stripes", trim: "white" },
							}),
							says: "染个色，织成毛衣！自己的毛，就是合身！",
						},
						{ look: "razor", plays: cry, says: "剃光了？我现在像一只鸡！" },
						{ look: "soap", plays: sulk, says: "全堵在下水道里了……" },
					],
				},
				{
					asks: "大家都说我太瘦，皮包骨……皮呢？",
					choices: [
						{
							look: downJacket(),
							plays: cheer({ look: { clothes: "jacket", top: "orange", build: "fat", wears: padded } }),
							says: "羽绒服！一下子胖了三十斤！",
						},
						{ look: "hamburger", plays: shock, says: "吃下去……又掉出来了。" },
						{ look: "dog", plays: shake(), says: "狗！别叼我的腿！" },
					],
				},
			],
			voices: {
				yi_sheng: "man",
				ren1: "ghost",
				ren2: "boy",
				ren3: "man",
				ren4: "monster",
				ren5: "ghost",
				ren6: "monster",
				ren7: "monster",
				ren8: "oldMan",
			},
			lines: {
				1: ["yi_sheng", "怪物诊所开门了！……我没抖，是地在抖！"],
				31: ["yi_sheng", "拿错药了！病历我吃掉，谁也没看见。"],
				32: ["yi_sheng", "八位都治好了！我不怕怪物，我怕……嗝！"],
				33: effect("bubble", "4199_water"),
				34: effect("magic", "4199_cool"),
				35: effect("fire", "4199_fire"),
				36: effect("spray", "4199_foam"),
				37: effect("cut", "4199_cut"),
				38: effect("zip", "4199_zip"),
				39: effect("bark", "4199_dog"),
			},
		}),
	};
});
