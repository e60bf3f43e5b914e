import type { Picture } from "../../engine";
import { Level4179 } from "../../game/subLevelCode4/Level4179";
import {
	breathe,
	bust,
	doll,
	greet,
	inStance,
	laugh,
	open,
	pictureOf,
	posing,
	shake,
	shock,
	sneak,
	still,
	think,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	hang,
	line,
	type Markup,
	markup,
	mix,
	picture,
	recolored,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, carpet, door, longArm, painting, sofa, stench, wardrobe } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4179, () => {
	const [WIDE, HIGH] = [250, 270];
	/** The large picture on the wall, and what is in it by and by. */
	const canvas = (name: string, inside: () => Markup = () => "") =>
		picture(
			`canvas ${name}`,
			WIDE,
			HIGH,
			() => hang(painting({ motif: "hills", width: WIDE, height: HIGH }), WIDE / 2, HIGH / 2) + inside(),
		);
	const hole = shape("M60 70L120 56L190 72L198 150L188 222H68L56 170z", "#5a3f4a");
	const seat = () => hole + hang(icon("chair", 110), 126, 160);
	const quilted = () =>
		box(44, 50, 166, 180, "#ffb3c7", 10) +
		hang(icon("eyes", 50), 126, 100) +
		times(2, (y) => times(2, (x) => hang(icon("cherry-blossom", 44), 86 + x * 80, 150 + y * 50)));
	const bedOf = (lump: boolean) =>
		picture(
			`bed ${lump}`,
			330,
			220,
			() =>
				stand(bed({ width: 330, height: 190, blanket: "#7fb6e8" }), 165, 220) +
				(lump ? shape("M110 128Q130 70 190 72T280 128z", "#7fb6e8") + hang(icon("zzz", 50), 280, 40) : ""),
		);
	const closet = (eyes: boolean) =>
		picture(
			`closet ${eyes}`,
			200,
			330,
			() =>
				stand(wardrobe({ width: 200, height: 330, open: !eyes }), 100, 330) +
				(eyes ? hang(icon("eyes", 60), 100, 90) : ""),
		);

	const timer = picture(
		"timer",
		170,
		104,
		() => box(0, 0, 170, 104, "#8a5a35", 16) + box(12, 12, 146, 80, "#22303f", 10),
	);

	const DOOR = { width: 290, height: 520 } as const;
	/** His shadow fills the glass. */
	const SHADOW = pictureOf(
		"burglar at the door",
		inStance(
			doll("ninja", { clothes: "shirt", build: "fat", holds: icon("old-key", 150), holdsIn: "left" }),
			{
				handL: [104, 214],
				handR: [110, 250],
				lean: 6,
				head: 6,
				face: "sly",
			},
		),
		360,
		450,
	);
	const doorWith = (who?: Picture) =>
		picture(
			`door ${who?.name}`,
			DOOR.width,
			DOOR.height,
			() =>
				markup(door(DOOR)) +
				box(40, 40, 210, 420, "#a8683c", 12) +
				cutTo(
					50,
					50,
					190,
					400,
					box(0, 0, 290, 520, "#ffe9a8") +
						(who
							? at(
									10,
									50,
									recolored(markup(who), (own) => mix(own, "#5a3a5c", 0.82)),
									0.83,
								)
							: ""),
				) +
				disc(264, 280, 11, "#f5b730"),
		);

	/** Where each of them stands. */
	const HOMES = { mama: [256, -384], boy: [36, -404], girl: [-176, -392] } as const;

	/** It has been in the bin since Monday. */
	const smelly = picture(
		"old fish",
		120,
		130,
		() => hang(stench(), 60, 46, 0.14) + at(60, 92, hang(icon("fish", 96), 0, 0), 1, -14),
	);

	/** One, and no more. */
	const note = picture(
		"a hundred",
		130,
		70,
		() =>
			box(0, 0, 130, 70, "#c8434f", 6) +
			box(6, 6, 118, 58, "#f08a8f", 4) +
			line("M36 24L44 18V52", "#ffffff", 8) +
			[66, 94]
				.map(
					(x) => `<ellipse cx="${x}" cy="35" rx="9" ry="14" fill="none" stroke="#ffffff" stroke-width="8"/>`,
				)
				.join(""),
	);

	return {
		row: {
			configId: 4179,
			levelName: "躲避坏人",
			title: "坏人60秒后进门！\n全家快藏好，装不在家",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4179, {
			place: room({ seed: 7, plain: true }),
			things: (acts) => [
				motto("家和万事兴", "blue"),
				area("skylight", 170, 725, 400, 260),
				thing("rug", carpet({ width: 560, height: 130, color: "#7fc4b8", round: true })).at(10, -300),
				moving("door", doorWith(SHADOW), {
					opens: open({ shows: door({ ...DOOR, open: true }) }),
					quiet: still({ shows: doorWith() }),
				})
					.at(-200, -130)
					.inSight(),
				person(
					"burglar",
					"ninja",
					{ clothes: "shirt", top: "black", bottom: "black", build: "fat" },
					{
						idle: sneak(),
						gloats: laugh(),
						wonders: think(),
						gives: greet({ thing: note }),
					},
				)
					.at(-200, -145)
					.scaled(0.96)
					.hidden(),
				moving("hua", canvas("whole"), {
					cut: still({ shows: canvas("cut", () => hole) }),
					chair: still({ shows: canvas("chair", seat) }),
					girl: still({
						shows: canvas("girl", () => seat() + hang(bust("girl", 108, { top: "yellow" }), 128, 155)),
					}),
					quilt: still({ shows: canvas("quilt", quilted) }),
				})
					.at(80, 210)
					.scaled(0.8)
					.inSight(),
				moving("yi_gui", closet(false), { hides: shake({ shows: closet(true) }) })
					.at(270, -130)
					.inSight(),
				// Where one would climb up to it.
				area("foot", 80, -70, 280, 330),
				moving("chuang", bedOf(false), { hides: still({ shows: bedOf(true) }) }).at(52, -150),
				thing("sofa", sofa({ width: 270, height: 236, color: "#e8a05c" })).at(HOMES.mama[0], -280),
				draggable(
					person(
						"mama",
						"woman-curly-hair",
						{ clothes: "tunic", top: "purple", pose: "sits" },
						{
							...acts("mama"),
							idle: posing({ handL: [-4, 62], handR: [4, 48], lean: 4, head: 18 }, { face: "asleep" }),
							idle2: breathe({ face: "shocked" }),
						},
					),
					"mama",
				)
					.at(...HOMES.mama)
					.scaled(0.98),
				draggable(
					person(
						"boy",
						"boy",
						{ build: "small", clothes: "tshirt", top: "green" },
						{
							idle: posing(
								{ handL: [70, 200], handR: [70, 200], lean: -8, crouch: 20 },
								{ face: "scared", watches: "left" },
							),
						},
					),
					"boy",
				)
					.at(...HOMES.boy)
					.scaled(1),
				draggable(
					person(
						"girl",
						"girl",
						{ build: "small", clothes: "frock", top: "yellow", bottom: "orange" },
						{
							idle: posing(
								{ handL: [110, 170], handR: [120, 70], lean: -18, head: 8, legL: -30, legR: 20 },
								{ face: "shocked", watches: "up left" },
							),
						},
					),
					"girl",
				)
					.at(...HOMES.girl)
					.scaled(1.42),
				(["mama", "boy", "girl"] as const).map((who) =>
					area(`home of ${who}`, HOMES[who][0], HOMES[who][1], 20, 20),
				),
				thing("", timer).at(284, 400),
				words("60", 62, [130, 70], 0xff6b5e, "seconds").at(284, 400),
				thing("money", flat(note, -8)).at(-60, -470).scaled(1.25).above(1).hidden(),
				grabber(longArm("#474a57", "smooth", "#2d2f3a")),
				thing("", icon("wastebasket", 120)).at(-322, -330),
			],
			tray: { columns: 4, cell: 100, mix: 2 },
			speaker: "girl",
			items: {
				fish: {
					look: smelly,
					at: [-322, -226],
					plays: shock(),
					hint: "垃圾桶里的臭鱼给妈妈，熏醒她",
					says: [["mama", "什么味儿？！……谁来了？！快藏！"]],
				},
				mama: { onto: "chuang", hint: "妈妈醒了，把她拖到床上，藏进被窝", says: "妈妈，别打呼噜！" },
				boy: { onto: "yi_gui", hint: "把弟弟拖进衣柜", says: "弟弟，衣柜里别数数！" },
				knife: {
					look: "kitchen-knife",
					hint: "刀拖到墙上的大画，划开它",
					says: "画后面有个洞！爸爸藏钱的！",
				},
				chair: {
					look: "chair",
					onto: ["hua", "foot", "rug"],
					hint: "椅子拖到大画后面的洞里",
					says: "椅子放进去，坐着藏，不累。",
				},
				girl: { onto: "hua", hint: "把姐姐拖进划开的大画里", says: [["boy", "姐，你像蒙娜……算了。"]] },
				quilt: {
					look: picture(
						"quilt",
						92,
						92,
						() =>
							box(4, 10, 84, 72, "#ffb3c7", 12) +
							hang(icon("cherry-blossom", 40), 30, 34) +
							hang(icon("cherry-blossom", 40), 62, 58),
					),
					hint: "小被子拖到大画上，把姐姐遮住",
					// From behind it.
					says: [["hua", "藏好了！谁也别笑！"]],
				},
			},
			voices: { girl: "girl", hua: "girl", boy: "boy", mama: "woman", burglar: "man" },
			lines: {
				34: ["girl", "坐沙发上？他一进门就看见啦！"],
				1: ["girl", "门外有坏人！他要进来了！"],
				2: ["burglar", "哟，都在家？"],
				3: ["burglar", "没人？……也没一样值钱的。"],
				4: effect("gasp", "4179_fish"),
				5: effect("cut", "4179_cut"),
				6: effect("laugh", "4179_burglar"),
				7: ["burglar", "那就……一个都别想跑！"],
				15: ["girl", "妈妈睡得太沉，拖不动！"],
				16: ["girl", "先得有个能藏的地方！"],
				24: ["girl", "洞里空空的，我站不住！"],
				25: ["girl", "人还没躲进去，盖什么呀！"],
				26: ["girl", "床上有被子了，这条另有用处！"],
				27: ["girl", "别盖！她得起来，跟我们躲！"],
				28: ["girl", "椅子垫脚正好，可往哪儿爬？"],
				17: ["burglar", "比我还穷！……给他们留一百吧。"],
				18: ["mama", "他人……还怪好的嘞！"],
				19: effect("door", "4179_door"),
				20: ["girl", "他在撬锁了！快！"],
				21: ["girl", "妈妈太大了，塞不进去！"],
				22: ["boy", "这儿我藏不住，脚会露出来！"],
				23: ["girl", "这儿留给他们！我另找地方！"],
				31: ["girl", "别给我，快找地方藏！"],
				33: ["girl", "天窗外头没处站！"],
				35: ["girl", "顶门？他那么壮，一撞就开！"],
				36: ["girl", "割沙发？里面全是弹簧，扎屁股！"],
				32: ["boy", "给姐姐妈妈用！我钻得进小地方！"],
			},
		}),
	};
});
